// A browser scales the whole page, never its texts alone.
