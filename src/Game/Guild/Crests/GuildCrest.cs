namespace Game.Guild.Crests;

/// <summary>A guild's crest, hanging from a pole.</summary>
public sealed class GuildCrest : Component
{
    private const string BasePicture = "Texture/Guild/CrestBase";

    public Sprite? crestPolo;

    /// <summary>Lies under the crest and stands in while that is on its way.</summary>
    public EXT_Texture? crestBase;

    public OTA_Crest crest = null!;

    /// <summary>The caller's own record, not a copy: the ids below write into it.</summary>
    public CrestSetting? setting { get; private set; }

    [SetByCode, NotCopied] public int BaseColorID { set => crest.BaseColorID = value; }
    [SetByCode, NotCopied] public int PrimaryColorID { set => crest.PrimaryColorID = value; }
    [SetByCode, NotCopied] public int StyleID { set => crest.StyleID = value; }
    [SetByCode, NotCopied] public int EmblemID { set => crest.EmblemID = value; }

    /// <summary>Frees the styles and emblems that crests have loaded.</summary>
    public static void ReleaseArt()
    {
        AssetPool.Instance.Release(AssetPoolId.CREST_STYLE);
        AssetPool.Instance.Release(AssetPoolId.CREST_EMBLEM);
    }

    public void SetContent(int crestBaseColor, int crestPrimaryColor, int crestEmblem, int crestStyleId) =>
        SetContent(new CrestSetting(crestBaseColor, crestPrimaryColor, crestEmblem, crestStyleId));

    public void SetContent(CrestSetting set)
    {
        setting = set;
        crest.SetContent(set);
    }

    /// <summary>Draws the crest anew, for it forgets its pictures whenever it is hidden.</summary>
    public void Refresh()
    {
        crestBase?.setTexturePath(BasePicture);
        crest.SetContent(setting);
    }

    public void ShowPole(bool bshow) => crestPolo?.SetActive(bshow);

    protected override void Enabled() => Refresh();
}
