namespace Game.Guild.Crests;

/// <summary>A plain crest of three built-in layers, any of which may be missing.</summary>
public sealed class Crest : Component
{
    public EXT_Texture? bgTex;
    public EXT_Texture? fgTex;
    public EXT_Texture? emblemTex;

    [SetByCode, NotCopied]
    public Color ForegroundColor
    {
        get => fgTex?.Color ?? Color.White;
        set => fgTex?.Color = value;
    }

    public void SetColor(Color bg, Texture? fgTexture, Color fg, Texture? embTex)
    {
        bgTex?.Color = bg;
        fgTex?.setTexture(fgTexture);
        ForegroundColor = fg with { A = 1 };
        emblemTex?.setTexture(embTex);
    }

    protected override void FirstShown()
    {
        bgTex?.setTexturePath("Guild/bg");
        fgTex?.setTexturePath("Guild/fg");
        emblemTex?.setTexturePath("Guild/emblem");
    }
}
