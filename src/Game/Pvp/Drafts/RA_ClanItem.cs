namespace Game.Pvp.Drafts;

/// <summary>A clan or a style on offer.</summary>
public class RA_ClanItem : Component, IContentById
{
    public const string prefix = "package_";

    public Sprite spr_icon = null!;
    public Label title = null!;

    public void SetContent(int id)
    {
        spr_icon.SpriteName = prefix + Utils.IntToString(id);
        title.Text = DataStr.getString("ChooseClan.Name." + Utils.IntToString(id));
    }
}
