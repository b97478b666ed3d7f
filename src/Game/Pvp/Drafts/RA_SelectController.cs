namespace Game.Pvp.Drafts;

/// <summary>Offers a few things of which one is picked. With slots the pick flies into the next one, and new content waits for it.</summary>
public sealed class RA_SelectController : Component
{
    private const float PopInSeconds = 0.3f;

    /// <summary>The offered things; each shows an id.</summary>
    public ViewObject[] clans = [];

    public ViewObject[] btn_detail = [];
    public SimpleStorageTableView? slots;

    /// <summary>The height of the flight's middle point in the world.</summary>
    public float center = 0.05f;

    public float MoveDuration = 1;
    public Vector3 ScaleTween = Vector3.One;

    private Action? OnAnimationFinished;
    private Tween? flight;

    public event Action<int>? OnClanSelected;

    public event Action<int>? OnDetailSelected;

    public bool InAnimation { get; private set; }

    public int[] itemIds { get; private set; } = [];

    public void SetContent(int[] ids)
    {
        if (InAnimation)
        {
            OnAnimationFinished += () => SetContent(ids);
            return;
        }

        itemIds = ids;
        foreach ((int index, var item) in clans.Index())
        {
            item.Active = btn_detail[index].Active = index < ids.Length;
            if (index < ids.Length)
                item.GetInChildren<IContentById>()?.SetContent(ids[index]);
        }

        ItemShowInAnimation();
    }

    public void SetSlotContent(int[] ids)
    {
        if (InAnimation)
            OnAnimationFinished += () => SetSlotContent(ids);
        else
            slots?.SetContent(ids, 0);
    }

    protected override void Created()
    {
        foreach ((int index, var item) in clans.Index())
        {
            TouchEvents.Of(item).Click = _ => Pick(index);
            TouchEvents.Of(btn_detail[index]).Click = _ => OnDetailSelected?.Invoke(index);
        }
    }

    /// <summary>The answer to a step's last pick takes the selector away in mid-flight.</summary>
    protected override void Disabled()
    {
        OnAnimationFinished = null;
        if (InAnimation)
            flight?.Finish();
    }

    private void SetAnimationFlag(bool inAnim)
    {
        InAnimation = inAnim;
        MainContainer.DisableTouch(inAnim, owner: this);
    }

    private void ItemShowInAnimation()
    {
        foreach (var item in clans)
        {
            Tween.StopAll(item);
            item.LocalScale = Vector3.Zero;
            Tween.Scale(item, Vector3.One, PopInSeconds);
        }
    }

    private void Pick(int index)
    {
        if (InAnimation || OnClanSelected == null)
            return;
        SoundHelper.PlaySFX(SoundName.ON_CARD_PLACE);
        if (slots?.GetNextItem() is ViewObject slot)
            Fly(clans[index], itemIds[index], slot);
        OnClanSelected(index);
    }

    private void Fly(ViewObject item, int id, ViewObject slot)
    {
        SetAnimationFlag(true);
        var home = item.LocalPosition;

        // The whole way lies just in front of the offer.
        var start = Vector3.Transform(-Vector3.UnitZ, item.ToWorld);
        Vector3[] path = [start, new(0, center, start.Z), slot.Position with { Z = start.Z }];
        Tween.StopAll(item);
        Tween.Scale(item, ScaleTween, MoveDuration);
        flight = Tween.PathWorld(item, path, MoveDuration).OnDone(() =>
        {
            Tween.StopAll(item);
            (item.LocalPosition, item.LocalScale) = (home, Vector3.Zero);
            slots!.SetContent(id);
            SetAnimationFlag(false);
            (var waiting, OnAnimationFinished) = (OnAnimationFinished, null);
            waiting?.Invoke();
        });
    }
}
