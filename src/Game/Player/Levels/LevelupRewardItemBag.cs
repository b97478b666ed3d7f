namespace Game.Player.Levels;

/// <summary>Tells of one limit that a new level has raised.</summary>
public sealed class LevelupRewardItemBag : Component
{
    /// <summary>All but the ground, which may be stretched.</summary>
    public ViewObject content = null!;

    public Sprite icon = null!;
    public Label plusPointLabel = null!;
    public Label titleLabel = null!;
    public Label descLabel = null!;

    public void SetContent(LevelUpRewardItemBagDataStruct data)
    {
        content.LocalScale = new Vector3(1, LocalScale.X / LocalScale.Y, 1);
        icon.SpriteName = data.spriteName;
        icon.MakePixelPerfect();
        plusPointLabel.Text = (data.plusPoint >= 0 ? "+" : "") + Utils.IntToString(data.plusPoint);
        titleLabel.Text = data.title;
        descLabel.Text = data.desc;
    }

    public sealed record LevelUpRewardItemBagDataStruct(string spriteName, int plusPoint, string title, string desc);
}
