namespace Game.Guild.Crests;

/// <summary>
/// Shows a guild's crest on the picture beside it: a shield in two colours with an emblem. It stays invisible until both
/// of its pictures are there.
/// </summary>
public sealed class OTA_Crest : Component
{
    private const string Shader = "Crest";
    private const string BasePath = "Texture/Guild/CrestBase";

    private readonly Part style = new(CrestItemCommonBase.Style, "_MaskTex", AssetPoolId.CREST_STYLE);
    private readonly Part emblem = new(CrestItemCommonBase.Emblem, "_MainTex", AssetPoolId.CREST_EMBLEM);
    private Material? material;
    private Texture? _baseTex;

    /// <summary>The record given to <see cref="SetContent"/>, which the properties below change.</summary>
    public CrestSetting Setting { get; private set; } = new();

    /// <summary>The base picture's size.</summary>
    public float baseTexWidth => _baseTex?.Width ?? 0;

    public float baseTexHeight => _baseTex?.Height ?? 0;

    public float emblemTexWidth => emblem.Picture?.Width ?? 0;

    public float emblemTexHeight => emblem.Picture?.Height ?? 0;

    public Color BaseColor { get; private set; } = Color.Clear;

    public Color PrimaryColor { get; private set; } = Color.Clear;

    public bool LoadingCompleted => style.Picture != null && emblem.Picture != null;

    [SetByCode]
    public int StyleID
    {
        get => Setting.crestStyleId;
        set
        {
            Setting.crestStyleId = value;
            Fetch(style, value);
        }
    }

    [SetByCode]
    public int EmblemID
    {
        get => Setting.crestEmblem;
        set
        {
            Setting.crestEmblem = value;
            Fetch(emblem, value);
        }
    }

    [SetByCode]
    public int BaseColorID
    {
        get => Setting.crestBaseColor;
        set
        {
            Setting.crestBaseColor = value;
            BaseColor = CrestItemCommonBase.GetColorByID(value);
            Paint?.SetColor("_BaseColor", BaseColor);
        }
    }

    [SetByCode]
    public int PrimaryColorID
    {
        get => Setting.crestPrimaryColor;
        set
        {
            Setting.crestPrimaryColor = value;
            PrimaryColor = CrestItemCommonBase.GetColorByID(value);
            Paint?.SetColor("_MaskColor", PrimaryColor);
        }
    }

    private Material? Paint
    {
        get
        {
            if (material == null && Get<Picture>() is { } picture)
                picture.Material = material = Material.Find(Shader);
            return material;
        }
    }

    public void SetContent(CrestSetting? setting)
    {
        if (setting == null)
            return;
        Setting = setting;
        // The widget may have shown another guild's crest before.
        Hide();
        _baseTex = Resources.Texture(BasePath);
        Paint?.SetTexture("_BaseTex", _baseTex);
        BaseColorID = setting.crestBaseColor;
        PrimaryColorID = setting.crestPrimaryColor;
        StyleID = setting.crestStyleId;
        EmblemID = setting.crestEmblem;
    }

    /// <summary>Whether any part of the crest has to be paid for.</summary>
    public bool IsPremium() =>
        CrestStyleItem.IsPremium(Setting.crestStyleId)
        || CrestColorTintItem.IsPremium(Setting.crestBaseColor)
        || CrestColorTintItem.IsPremium(Setting.crestPrimaryColor)
        || CrestEmblemItem.IsPremium(Setting.crestEmblem);

    public void Release() => _baseTex?.Unload();

    protected override void Disabled()
    {
        Release();
        Hide();
    }

    private void Hide()
    {
        style.Picture = emblem.Picture = null;
        Paint?.SetFloat("_Alpha", 0);
    }

    private void Fetch(Part part, int id)
    {
        string url = part.Awaited = CrestItemCommonBase.GetResURL(id, part.Kind);
        AssetPool.Instance.GetAsset(url, CrestItemCommonBase.GetImageVersionByID(id, part.Kind), picture =>
        {
            if (url == part.Awaited)
                Take(part, picture);
        }, part.Pool);
    }

    private void Take(Part part, Texture? picture)
    {
        if (picture == null || Paint is not { } paint)
            return;
        part.Picture = picture;
        paint.SetTexture(part.Slot, picture);
        if (LoadingCompleted)
            paint.SetFloat("_Alpha", 1);
    }

    /// <summary>One of the two downloaded pictures, and where the material takes it.</summary>
    private sealed class Part(int kind, string slot, AssetPoolId pool)
    {
        public int Kind => kind;
        public string Slot => slot;
        public AssetPoolId Pool => pool;
        public Texture? Picture { get; set; }

        /// <summary>The address asked for last; other answers come too late.</summary>
        public string Awaited { get; set; } = "";
    }
}
