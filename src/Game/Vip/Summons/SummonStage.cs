namespace Game.Vip.Summons;

/// <summary>What the player still has before them of their last summon.</summary>
public enum SummonStage
{
    None,

    /// <summary>One card, which a VIP may exchange from its profile.</summary>
    Single,

    /// <summary>Several cards or pieces, whose cards a VIP may exchange from the summary.</summary>
    Batch,
}
