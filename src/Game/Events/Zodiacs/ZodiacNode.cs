namespace Game.Events.Zodiacs;

/// <summary>A star on the map: dark, pulsing while its fight waits, or alight.</summary>
public sealed class ZodiacNode : Component
{
    private static readonly string[] romanNumerals = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X"];

    public ViewObject objGray = null!;
    public ViewObject objLight = null!;
    public ViewObject objReady = null!;
    public ViewObject transTrigger = null!;
    public Sprite iconTrigger = null!;
    public Label labelName = null!;
    public TweenScale tweenScale = null!;

    [SetByCode] public ZodiacNodeInfo mData = null!;

    public void SetContent(ViewObject anchor, ZodiacNodeInfo star)
    {
        mData = star;
        Object.SetParent(anchor.Parent);
        (Object.LocalPosition, Object.LocalAngles, Object.LocalScale) = (anchor.LocalPosition, anchor.LocalAngles, anchor.LocalScale);
        transTrigger.LocalPosition = anchor.Find("Trigger")!.LocalPosition;
        labelName.LocalPosition = anchor.Find("Label")!.LocalPosition;
        labelName.Text = romanNumerals.ElementAtOrDefault(star.id - 1) ?? "";

        bool isDone = star.status == ZodiacSealStatus.Done;
        objGray.Active = !isDone;
        objLight.Active = isDone;
        iconTrigger.SpriteName = isDone ? "icon_parchment_1" : "icon_parchment_0";

        bool isReady = star.status == ZodiacSealStatus.Unseal;
        objReady.Active = isReady;
        tweenScale.On = isReady;
        transTrigger.LocalScale = Vector3.One;
        if (isReady)
            tweenScale.PlayForward();
    }

    private void OnStarClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_ZODIAC_SEAL_REQ, mData.id);
}
