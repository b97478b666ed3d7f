namespace Game.Shop.Promotions;

/// <summary>What a promotional pop-up may follow on; a bit each.</summary>
public enum INTERSTITIALADS_TRIGGERTYPE
{
    First_Load = 1,
    First_Battle = 2,
    Star5_Summon = 4,
    Completing_City = 8,
    Regularly = 16,
    Reach_Level = 32,
    Pass_FTE = 64,

    /// <summary>What shows a pop-up.</summary>
    Interstitial_mask = 15,

    /// <summary>What starts the tool that chooses offers.</summary>
    Trigger_mask = 112,
}
