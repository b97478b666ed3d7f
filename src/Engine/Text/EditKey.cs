namespace Engine.Text;

/// <summary>What a key does in a text field. The program maps the machine's own shortcuts to these.</summary>
public enum EditKey { Left, Right, Up, Down, Home, End, Backspace, Delete, SelectAll, Copy, Cut, Paste, Enter, Escape, Tab }
