namespace Game.Vip.Previews;

public sealed class PreviewBaseVO : BaseVO
{
    /// <summary>Missing when the event has no preview.</summary>
    public RewardRareConfigVO? RewardRareConfig;
}
