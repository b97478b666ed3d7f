namespace Engine.Text;

/// <summary>How the lines of a label stand to each other; Auto follows the pivot's side.</summary>
public enum TextAlign { Auto, Left, Center, Right }
