namespace Game.Towers.Floors;

/// <summary>Darkness that deepens from a board's edges to the screen's. It stands at the screen's top left corner.</summary>
public class BoardFades : Component
{
    public Sprite left = null!;
    public Sprite right = null!;
    public Sprite top = null!;

    /// <summary>The board's edges in the screen's units; y is negative.</summary>
    public void Surround(float leftEdge, float rightEdge, float topEdge)
    {
        left.LocalScale = new Vector3(leftEdge, Screen.Height, 1);
        right.LocalScale = new Vector3(Screen.Width - rightEdge, Screen.Height, 1);
        top.LocalScale = new Vector3(-topEdge, Screen.Width, 1);
        left.LocalPosition = new Vector3(0, -Screen.Height / 2f, 0);
        right.LocalPosition = new Vector3(Screen.Width, -Screen.Height / 2f, 0);
        top.LocalPosition = new Vector3(Screen.Width / 2f, 0, 0);
    }
}
