namespace Game.Towers.WorldBosses;

/// <summary>A row of a world boss list.</summary>
public abstract class WorldBossCellView : Component
{
    public Label labelName = null!;
    public Label labelLevel = null!;
    public Card bossAvatar = null!;

    private int picture;

    public WorldBossTab tab { get; private set; }

    public IWorldBossCellVO? cellData { get; private set; }

    public virtual void SetContent(WorldBossTab list, IWorldBossCellVO? row) => (tab, cellData) = (list, row);

    protected void ShowAvatar(int imageId)
    {
        picture = imageId;
        bossAvatar.SetActive(imageId > 0);
        if (imageId > 0 && Object.Shown)
            bossAvatar.setSmallCardId(imageId, isCardId: false);
    }

    protected override void Enabled() => ShowAvatar(picture);
}
