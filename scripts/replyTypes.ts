import { join } from 'node:path';
import ts from 'typescript';

/** A call that names the address of a request, and the type of the reply there. */
interface Reply {
  /** The constant's declaration: one address, whatever table it is read from. */
  path: ts.PropertyAssignment;
  type: ts.Type;
}

const PATHS = /\/src\/core\/api\/\w+Paths\.ts$/;
const SERVICES = /\/src\/services\/\w+\.ts$/;
const AREAS = /\/server\/areas\/\w+\.ts$/;

const { Any, Instantiable, Never, NonPrimitive, Null, Undefined, Unknown, Void } = ts.TypeFlags;
const RECORD = ts.TypeFlags.Object | ts.TypeFlags.Intersection;
const OPEN = Any | Unknown | NonPrimitive;
/** Records may hold their own kind. */
const DEEPEST = 8;

type Project = ReturnType<typeof readProject>;

/** The files of those folders; `extra` gives the text of some that stand beside them. */
function readProject(root: string, folders: RegExp[], extra: Record<string, string> = {}) {
  const { config } = ts.readConfigFile(join(root, 'tsconfig.json'), ts.sys.readFile);
  const project = ts.parseJsonConfigFileContent(config, ts.sys, root);
  const options = { ...project.options, incremental: false, tsBuildInfoFile: undefined };
  const texts = new Map(Object.entries(extra).map(([name, text]) => [join(root, name), text]));
  const host = ts.createCompilerHost(options);
  const { fileExists, readFile } = host;
  host.fileExists = (name) => texts.has(name) || fileExists(name);
  host.readFile = (name) => texts.get(name) ?? readFile(name);
  const files = [...project.fileNames, ...texts.keys()].filter((name) => folders.some((folder) => folder.test(name)));
  const program = ts.createProgram(files, options, host);
  return { checker: program.getTypeChecker(), files: files.map((name) => program.getSourceFile(name)!) };
}

/** The path constants that an expression names, itself or through a table beside it. */
function pathsIn(node: ts.Node, checker: ts.TypeChecker): ts.PropertyAssignment[] {
  if (ts.isFunctionLike(node)) return [];
  const declaration = ts.isIdentifier(node) ? checker.getSymbolAtLocation(node)?.valueDeclaration : undefined;
  if (declaration && ts.isPropertyAssignment(declaration) && PATHS.test(declaration.getSourceFile().fileName)) {
    return [declaration];
  }
  const isBeside = declaration?.getSourceFile() === node.getSourceFile();
  if (declaration && isBeside && ts.isVariableDeclaration(declaration) && declaration.initializer) {
    return pathsIn(declaration.initializer, checker);
  }
  const found: ts.PropertyAssignment[] = [];
  node.forEachChild((child) => void found.push(...pathsIn(child, checker)));
  return found;
}

function callsIn(file: ts.SourceFile) {
  const calls: ts.CallExpression[] = [];
  const visit = (node: ts.Node) => {
    if (ts.isCallExpression(node)) calls.push(node);
    node.forEachChild(visit);
  };
  visit(file);
  return calls;
}

const repliesIn = (
  { checker, files }: Project,
  folder: RegExp,
  typeOf: (call: ts.CallExpression) => ts.Type | undefined,
): Reply[] =>
  files
    .filter(({ fileName }) => folder.test(fileName))
    .flatMap(callsIn)
    .flatMap((call) => {
      const type = typeOf(call);
      return type ? call.arguments.flatMap((each) => pathsIn(each, checker)).map((path) => ({ path, type })) : [];
    });

const returned = (node: ts.Node, checker: ts.TypeChecker) =>
  checker.getTypeAtLocation(node).getCallSignatures()[0]?.getReturnType();

/** What the services read: a call that asks, or one that makes a function which does. */
const askedReplies = (project: Project) =>
  repliesIn(project, SERVICES, (call) => {
    const { checker } = project;
    const found = [checker.getTypeAtLocation(call), returned(call, checker)];
    const promise = found.find((type) => type?.symbol?.name === 'Promise');
    return promise && checker.getAwaitedType(promise);
  });

/** Every field that the platform answers otherwise than the services read it: "POST_X.data[].name: …". */
export function differingReplies(root: string, extra: Record<string, string> = {}) {
  const project = readProject(root, [SERVICES, AREAS], extra);
  const { checker } = project;
  const asked = askedReplies(project);
  const answered = repliesIn(project, AREAS, ({ arguments: [, handler] }) => {
    const type = handler && returned(handler, checker);
    return type && checker.getAwaitedType(type);
  });

  const unique = (lines: string[]) => [...new Set(lines)];
  const fewest = (each: string[][]) => each.reduce((best, next) => (next.length < best.length ? next : best));
  const argumentOf = (type: ts.Type) => checker.getTypeArguments(type as ts.TypeReference)[0];
  const isRecord = (type: ts.Type) => Boolean(type.flags & RECORD) && !checker.isArrayType(type);
  const membersOf = (type: ts.Type) => (type.isUnion() ? type.types : [type]);

  function differences(answer: ts.Type, wanted: ts.Type, field: string): string[] {
    if (answer === wanted || wanted.flags & Void || field.split('.').length > DEEPEST) return [];
    if (answer.flags & Never) return [];
    // The app takes null for what is absent.
    const isWhole = !/[.[]/.test(field);
    if (answer.flags & Null && (isWhole || membersOf(wanted).some(({ flags }) => flags & Undefined))) return [];
    const general = wanted.flags & Instantiable ? checker.getBaseConstraintOfType(wanted) : wanted;
    if (!general || general.flags & OPEN) return [`${field}: the service does not say what it reads`];
    if (answer.flags & OPEN) return [`${field}: the platform does not say what it answers`];
    if (general !== wanted) return differences(answer, general, field);
    if (wanted.symbol?.name === 'ReplyEnvelope') return differences(answer, argumentOf(wanted), field);
    if (answer.symbol?.name === 'RawReply') return differences(argumentOf(answer), wanted, field);

    if (answer.isUnion()) {
      return unique(answer.types.flatMap((each) => differences(each, wanted, field)));
    }
    if (wanted.isUnion()) {
      const alike = wanted.types.filter((each) => Boolean(each.flags & RECORD) === Boolean(answer.flags & RECORD));
      return fewest((alike.length ? alike : wanted.types).map((each) => differences(answer, each, field)));
    }
    if (checker.isArrayType(answer) && checker.isArrayType(wanted)) {
      return differences(argumentOf(answer), argumentOf(wanted), `${field}[]`);
    }
    if (!isRecord(answer) || !isRecord(wanted)) {
      if (checker.isTypeAssignableTo(answer, wanted)) return [];
      return [`${field}: ${checker.typeToString(answer)} instead of ${checker.typeToString(wanted)}`];
    }

    const [each, wantedEach] = [answer, wanted].map((type) => type.getStringIndexType());
    if (wantedEach) {
      const values = each ? [each] : answer.getProperties().map((property) => checker.getTypeOfSymbol(property));
      return unique(values.flatMap((value) => differences(value, wantedEach, `${field}.*`)));
    }
    return wanted.getProperties().flatMap((property) => {
      const name = `${field}.${property.name}`;
      const given = answer.getProperty(property.name);
      if (given) return differences(checker.getTypeOfSymbol(given), checker.getTypeOfSymbol(property), name);
      return [`${name}: never answered`];
    });
  }

  return [...new Set(answered.map(({ path }) => path))].flatMap((path) => {
    const wanted = new Set(asked.filter((each) => each.path === path).map(({ type }) => type));
    const answers = answered.filter((each) => each.path === path).map(({ type }) => type);
    // A path that is asked for different things, by method or by what follows it, answers each in a form of its own.
    const forms = wanted.size > 1 ? answers.flatMap(membersOf) : answers;
    return [...wanted].flatMap((type) => fewest(forms.map((form) => differences(form, type, path.name.getText()))));
  });
}

/** What the services read of a reply. Where none stands, anything may be there. */
export interface ReplyShape {
  /** Whether a field may be absent, and what it holds. */
  fields?: Record<string, { isOptional: boolean; shape?: ReplyShape }>;
  /** Of a list, or of a record whose names say nothing. */
  each?: ReplyShape;
}

/** The shapes of all replies by the names of their path constants. Of two services that read one, both count. */
export function replyShapes(root: string): Record<string, ReplyShape | undefined> {
  const project = readProject(root, [SERVICES]);
  const { checker } = project;

  /** One for each form that a value can have. */
  const formsOf = (type: ts.Type): ts.Type[] => {
    if (type.isUnion()) return type.types.flatMap(formsOf);
    if (type.flags & Instantiable) return formsOf(checker.getBaseConstraintOfType(type) ?? checker.getUnknownType());
    if (type.symbol?.name === 'ReplyEnvelope') return formsOf(checker.getTypeArguments(type as ts.TypeReference)[0]);
    return [type];
  };

  function shapeOf(types: ts.Type[], depth = 0): ReplyShape | undefined {
    const forms = types.flatMap(formsOf);
    const records = forms.filter(({ flags }) => flags & RECORD);
    if (!records.length || depth > DEEPEST || forms.some(({ flags }) => flags & OPEN)) return undefined;
    const listed = records.flatMap((type) => type.getNumberIndexType() ?? type.getStringIndexType() ?? []);
    const named = records.filter((type) => !checker.isArrayLikeType(type));
    const names = new Set(named.flatMap((type) => type.getProperties().map(({ name }) => name)));
    const fieldNamed = (name: string) => {
      const found = named.flatMap((type) => type.getProperty(name) ?? []);
      const isOptional = found.every(({ flags }) => flags & ts.SymbolFlags.Optional);
      return [
        name,
        {
          isOptional,
          shape: shapeOf(
            found.map((each) => checker.getTypeOfSymbol(each)),
            depth + 1,
          ),
        },
      ];
    };
    return {
      fields: Object.fromEntries([...names].map(fieldNamed)),
      each: listed.length ? shapeOf(listed, depth + 1) : undefined,
    };
  }

  const types = new Map<string, ts.Type[]>();
  for (const { path, type } of askedReplies(project)) {
    const name = path.name.getText();
    types.set(name, [...(types.get(name) ?? []), type]);
  }
  return Object.fromEntries([...types].map(([name, read]) => [name, shapeOf(read)]));
}

if (require.main === module) console.log(differingReplies(process.cwd()).join('\n'));
