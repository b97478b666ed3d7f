namespace Game.Pvp.Drafts;

/// <summary>A clan or a style on offer.</summary>
public sealed class RA_ClanItem : Component, IContentById
{
    public const string prefix = "package_";

    /// <summary>In the clans' colours; styles have that of the first.</summary>
    private static readonly string[] Ribbons = ["ribbon_blue", "ribbon_green", "ribbon_red"];

    public Sprite spr_icon = null!;
    public Sprite ribbon = null!;
    public Label title = null!;

    public void SetContent(int id)
    {
        spr_icon.SpriteName = prefix + Utils.IntToString(id);
        ribbon.SpriteName = Ribbons.ElementAtOrDefault(id - 1) ?? Ribbons[0];
        title.Text = DataStr.getString("ChooseClan.Name." + Utils.IntToString(id));
    }
}
