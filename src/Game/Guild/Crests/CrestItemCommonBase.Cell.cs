namespace Game.Guild.Crests;

// A cell in the crest editor's lists.
public partial class CrestItemCommonBase
{
    /// <summary>The picture, or a swatch of the colour.</summary>
    public Picture FgTex = null!;

    public ViewObject choosedRingTex = null!;
    public ViewObject premiumTex = null!;

    /// <summary>The id of its style, emblem or colour.</summary>
    public int Id { get; private set; }

    [SetByCode, NotCopied]
    public bool BeChosen
    {
        get => choosedRingTex.Active;
        set => choosedRingTex.Active = value;
    }

    protected void SetContent(int id, bool isPremium)
    {
        Id = id;
        premiumTex.Active = isPremium;
    }

    protected void LoadSmallPicture(int type) =>
        AssetPool.Instance.GetAsset(GetSmallResURL(Id, type), GetImageVersionByID(Id, type), OnLoadMainResComplete, AssetPoolId.SMALL_CREST);

    private void OnLoadMainResComplete(Texture? picture)
    {
        if (picture != null && FgTex.IsAlive())
            FgTex.Texture = picture;
    }
}
