namespace Game.Battle.Panels;

/// <summary>A player's class in battle. It swells and sparkles when one of the player's skills fires.</summary>
public sealed class ClassBadge : Component
{
    public OTA_Texture picture = null!;

    /// <summary>Ends in <see cref="ClassAnimEnd"/>.</summary>
    public TweenScale swell = null!;

    /// <summary>One for each class, from class 1 on.</summary>
    public List<ViewObject> effectTemplates = [];

    private int playerClass;
    private ViewObject? effect;

    /// <param name="shown">Null hides the badge.</param>
    public void Show(int? shown)
    {
        ClassAnimEnd();
        swell.ResetToStart();
        playerClass = shown ?? 0;
        SetActive(playerClass > 0);
        if (playerClass > 0)
            picture.SetMiscRes(ClassesMediator.GetBigClassSpriteName(playerClass), poolID: AssetPoolId.GVG_OTHERS);
    }

    public void Play()
    {
        ClassAnimEnd();
        effect = effectTemplates.ElementAtOrDefault(playerClass - 1)?.CopyInPlace(Object);
        swell.ResetToStart();
        swell.PlayForward();
    }

    public void ClassAnimEnd()
    {
        effect?.Destroy();
        effect = null;
    }
}
