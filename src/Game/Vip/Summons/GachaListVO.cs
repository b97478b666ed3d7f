namespace Game.Vip.Summons;

/// <summary>The offers to summon cards.</summary>
public sealed class GachaListVO : BaseVO
{
    public List<GachaAdCardVO>? banner;
    public List<GachaItemVO>? gacha;

    /// <summary>The offer that the player was led to.</summary>
    [NotOnWire] public string? focusGachaId;

    /// <summary>The list scrolls back to its start, or to that offer.</summary>
    [NotOnWire] public bool resetPosition;
}
