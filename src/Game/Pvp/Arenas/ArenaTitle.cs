namespace Game.Pvp.Arenas;

internal static class ArenaTitle
{
    private const float Size = 24, GlobalSize = 28;

    /// <summary>Writes an arena's name; one that spans several realms stands out.</summary>
    public static void Show(Label label, SmallArenaVO arena)
    {
        float size = arena.isGlobal ? GlobalSize : Size;
        label.Text = arena.isGlobal ? $"{arena.name} ({DataStr.getString("GlobalArena.name")})" : arena.name ?? "";
        label.Color = arena.isGlobal ? new Color(1, 0.92f, 0.02f) : Color.White;
        label.LocalScale = new Vector3(size, size, 1);
    }
}
