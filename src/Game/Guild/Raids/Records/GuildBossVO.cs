namespace Game.Guild.Raids.Records;

/// <summary>A boss in the list of a guild's raids.</summary>
public sealed class GuildBossVO
{
    public const int Idle = 0;
    public const int Running = 1;
    public const int Over = 2;

    public string? bossName;
    public int bossId;

    /// <summary>Of its running or finished raid.</summary>
    public int battleId;

    /// <summary>The card whose art stands for it.</summary>
    public int card;

    public int imgID;
    public int HP;
    public int status;
    public int star;
    public int leftTime;
    public int coolDownTime;
    public List<GuildScroll>? needItem;

    // Filled in from the list.
    public int memberType;
    public bool isInCoolDown;
}
