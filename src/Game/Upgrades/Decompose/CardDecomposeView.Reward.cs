namespace Game.Upgrades.Decompose;

// The stones that were won fly to their counter.
public partial class CardDecomposeView
{
    private const float HoverSeconds = 0.6f;
    private const float FlightSeconds = 0.3f;
    private const float ShrinkSeconds = 0.5f;
    private const float BounceSeconds = 0.15f;

    public ViewObject rewardAnimation = null!;
    public ViewObject vehicle = null!;
    public Label rewardCount = null!;
    public ViewObject rewardTarget = null!;

    /// <summary>From the answer until they have landed, the counter waits for them.</summary>
    private bool areStonesComing;

    public void OnRewardAnimationBegin(IEnumerable<RewardBaseVO> rewards)
    {
        int stones = StonesIn(rewards);
        if (stones == 0)
            return;
        rewardCount.Text = "+" + Utils.IntToString(stones);
        (vehicle.LocalPosition, vehicle.LocalScale) = (Vector3.Zero, Vector3.One);
        rewardAnimation.Active = true;
        Tween.Scale(vehicle, Vector3.Zero, ShrinkSeconds).Delay(HoverSeconds);
        Tween.Move(vehicle, rewardAnimation.ToLocalPoint(rewardTarget.Position) with { Z = 0 }, FlightSeconds)
            .Delay(HoverSeconds).OnDone(OnRewardAnimationEnd);
    }

    protected override void Created()
    {
        base.Created();
        labelItemCount.Counts(static () => SummonStone, () => areStonesComing);
    }

    private static int StonesIn(IEnumerable<RewardBaseVO>? rewards) =>
        rewards?.Where(reward => reward.type == GDS_TYPE.T_ITEM && reward.subtype == SummonStone).Sum(reward => reward.count) ?? 0;

    private void OnRewardAnimationEnd()
    {
        rewardAnimation.Active = areStonesComing = false;
        Tween.Scale(rewardTarget, new Vector3(1.5f, 1.5f, 1), BounceSeconds).Loops(2, pingPong: true);
        SoundHelper.PlaySFX(SoundName.ON_ITEMANIM);
    }
}
