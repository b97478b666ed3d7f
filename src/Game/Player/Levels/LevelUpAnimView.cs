using System.Collections;
using BagData = Game.Player.Levels.LevelupRewardItemBag.LevelUpRewardItemBagDataStruct;
using RewardData = Game.Player.Levels.LevelUpRewardItem.LevelUpRewardItemDataStruct;

namespace Game.Player.Levels;

/// <summary>The new level between two wings, its rewards, and a bag for each limit that has grown.</summary>
[StartupView(44, ApplicationFacade.MODULE_LEVEL_UP_ANIM)]
public sealed class LevelUpAnimView : Component
{
    private const int MostRewards = 3;
    private const float RewardStep = 190;
    private const float RewardsBelowHead = 100;

    private static readonly Vector3 BagScale = new(0.9f, 0.8f, 1);

    public ViewObject LevelUpHead = null!;
    public Label CurrentLevel = null!;
    public TweenComponent LeftWingPivot = null!;
    public TweenComponent RightWingPivot = null!;
    public Picture LeftWing = null!;
    public Picture RightWing = null!;

    /// <summary>Springs open whenever it is shown.</summary>
    public ViewObject Rewards = null!;
    public ViewObject rewardIcons = null!;
    public Label autoReceiveLabel = null!;
    public LevelUpRewardItem rewardTemplate = null!;
    public ViewObject RewardBagItems = null!;
    public LevelupRewardItemBag bagTemplate = null!;

    [SetByCode, NotCopied] public Action? onClickHandler;

    private Vector3 headPlace;
    private bool showRewards;
    private bool showBagItemCardSlot;
    private bool showBagItemPoints;

    public enum ItemBag { CardChange, PointsChange }

    public void SetContent(PlayerInfo info)
    {
        StopRoutines();
        rewardIcons.DestroyChildren();
        RewardBagItems.DestroyChildren();
        CurrentLevel.Text = Utils.IntToString(info.level);

        var rise = info.levelup is { rewards: not null } ? info.levelup : null;
        showBagItemCardSlot = rise is { maxCardChange: > 0 };
        showBagItemPoints = rise is { pointsChange: > 0 } or { APChange: > 0 } or { BPChange: > 0 };
        showRewards = rise?.rewards?.extra is { Count: > 0 };
        autoReceiveLabel.On = showRewards;
        if (showRewards)
            initRewards(EntriesOf(rise!.rewards!));
        adjustLayout();
        StartRoutine(playAnimationSequence(rise));
    }

    public void OnClickClose()
    {
        resetLayout();
        onClickHandler?.Invoke();
    }

    protected override void Created() => headPlace = LevelUpHead.LocalPosition;

    /// <summary>Items first, then cards, as long as there is room.</summary>
    private static List<RewardData> EntriesOf(LevelUpExtraVO rewards)
    {
        var items = (rewards.extra ?? []).Where(item => item is { type: GDS_TYPE.T_ITEM, count: not 0 })
            .Select(item => new RewardData
            {
                type = GDS_TYPE.T_ITEM,
                itemId = item.subtype,
                count = Utils.IntToString(item.count),
                texname = TextureManager.Instance.GetItemPath(Utils.IntToString(item.subtype)),
            });
        var cards = (rewards.card ?? []).Select(card => new RewardData { type = GDS_TYPE.T_CARD, count = "1", card = card });
        return [.. items.Concat(cards).Take(MostRewards)];
    }

    private static BagData ContentOf(ItemBag kind, LevelUpVO rise)
    {
        (int gain, string subject) = (kind, rise) switch
        {
            (ItemBag.CardChange, _) => (rise.maxCardChange, "card"),
            (_, { pointsChange: > 0 }) => (rise.pointsChange, "points"),
            (_, { APChange: > 0 }) => (rise.APChange, "ap"),
            _ => (rise.BPChange, "bp"),
        };
        return new BagData(
            kind == ItemBag.CardChange ? "levelup_party_unlock" : "levelup_skill_points",
            gain,
            DataStr.getString($"levelup.{subject}.title"),
            DataStr.getString($"levelup.{subject}.description"));
    }

    private void initRewards(List<RewardData> entries)
    {
        for (int i = 0; i < entries.Count; i++)
            rewardTemplate.Copy(rewardIcons, new Vector3((i - (entries.Count - 1) / 2f) * RewardStep, 0, 0)).SetContent(entries[i]);
    }

    /// <summary>The less there is below the head, the nearer it stands to the middle.</summary>
    private void adjustLayout()
    {
        float drop = (showRewards, showBagItemCardSlot || showBagItemPoints) switch
        {
            (true, true) => 0,
            (false, false) => 150,
            _ => 100,
        };
        LevelUpHead.LocalPosition = headPlace - new Vector3(0, drop, 0);
        Rewards.LocalPosition = LevelUpHead.LocalPosition - new Vector3(0, RewardsBelowHead, 0);
    }

    private void resetLayout() => LevelUpHead.LocalPosition = headPlace;

    private IEnumerator playAnimationSequence(LevelUpVO? rise)
    {
        Rewards.Active = false;
        LeftWingPivot.ResetToStart();
        RightWingPivot.ResetToStart();
        yield return Wait.Seconds(0.05f);
        LeftWingPivot.PlayForward();
        RightWingPivot.PlayForward();
        yield return Wait.Seconds(0.2f);
        if (rise == null)
            yield break;
        if (showRewards)
        {
            Rewards.Active = true;
            yield return Wait.Seconds(0.3f);
        }

        if (showBagItemCardSlot)
            RaiseBag(ContentOf(ItemBag.CardChange, rise), from: -162, to: 0, seconds: 0.05f);
        if (showBagItemPoints)
            RaiseBag(ContentOf(ItemBag.PointsChange, rise), showBagItemCardSlot ? -400 : -162, showBagItemCardSlot ? -138 : 0, seconds: 0.15f);
    }

    private void RaiseBag(BagData content, float from, float to, float seconds)
    {
        var bag = bagTemplate.Copy(RewardBagItems, new Vector3(0, from, 0));
        bag.LocalScale = BagScale;
        bag.SetContent(content);
        TweenPosition.Begin(bag.Object, seconds, new Vector3(0, to, 0));
    }
}
