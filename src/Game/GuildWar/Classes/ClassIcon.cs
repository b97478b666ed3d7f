namespace Game.GuildWar.Classes;

/// <summary>A class in the carousel.</summary>
public sealed class ClassIcon : Component
{
    public OTA_Texture m_otaTexture = null!;

    /// <summary>Shines while the class stands in the middle.</summary>
    public ViewObject effect = null!;

    /// <summary>Has the class's colour.</summary>
    public Sprite glow = null!;

    public int classesId { get; private set; }

    [SetByCode] public bool EnableEffect { set => effect.Active = value; }

    public void SetClass(int classId)
    {
        if (classId == classesId)
            return;
        classesId = classId;
        glow.Color = ClassesMediator.GetClassBGColor(classId);
        Refresh();
    }

    protected override void Enabled() => Refresh();

    /// <summary>A picture that has not come is asked for again when the screen appears.</summary>
    private void Refresh()
    {
        if (classesId > 0)
            m_otaTexture.SetMiscRes(ClassesMediator.GetBigClassSpriteName(classesId), poolID: AssetPoolId.GVG_OTHERS);
    }
}
