namespace Game.Battle.Versus;

/// <summary>Who meets whom in the coming battle, and what kind of battle it is.</summary>
public class VersusVO : BaseVO
{
    /// <summary>The player's only party, in replies that offer no choice.</summary>
    public VersusSideVO? self;

    /// <summary>The parties to choose from: the current one, then the saved ones.</summary>
    public List<VersusSideVO>? newSelf;

    /// <summary>A player met in an arena, a league or the secret area.</summary>
    public VersusSideVO? rival;

    /// <summary>A party of the computer, in quests and the boss tower.</summary>
    public VersusSideVO? robotBoss;

    /// <summary>A member of the player's guild.</summary>
    public VersusSideVO? rivalGuild;

    /// <summary>Somebody met on the march to a castle.</summary>
    public VersusSideVO? rivalCastle;

    /// <summary>A castle's own defence.</summary>
    public VersusSideVO? rivalCastleNpc;

    /// <summary>A player who holds a castle.</summary>
    public VersusSideVO? rivalCastleGarrisons;

    public BossItemVO? boss;

    /// <summary>The players may come from different realms, so names are shown with theirs.</summary>
    public bool isGlobal;

    /// <summary>1 in a league.</summary>
    public int isTournament;

    public string? arenaId;
    public string? selfName;
    public string? rivalName;

    /// <summary>The battle costs no more mana than this; 0 for no limit.</summary>
    public int costLimit;

    /// <summary>1 when each side brings several parties.</summary>
    public int roundsAtk;

    /// <summary>The party has to cost at least this much.</summary>
    public int leastCost;

    public bool isWorldBoss;
    public BossTowerMapVersusVO? bosstower;

    /// <summary>1 in a guild war.</summary>
    public int gvgVSInfo;

    /// <summary>The building that is attacked in a guild war.</summary>
    public int buildingId = -1;

    public GvGVersusVO? classInfo;
    public EquipVersusVO? equipInfo;

    /// <summary>For the statistics, in place of the kind of opponent.</summary>
    public string? battleType;

    /// <summary>1 when the party can't be changed here.</summary>
    public int disableEdit;

    /// <summary>Runs in place of any battle request.</summary>
    [NotOnWire] public Action? customCallback;

    // Set by the mode that asked.
    [NotOnWire] public bool isSecretArea;
    [NotOnWire] public bool isZodiacSeal;
    [NotOnWire] public bool isDragonNest;
    [NotOnWire] public bool isBattleground;

    /// <summary>The battle costs no mana.</summary>
    public bool DontUseBp =>
        gvgVSInfo == 1 || isSecretArea || isZodiacSeal || isDragonNest || rival != null || rivalGuild != null || bosstower != null;

    /// <summary>The player's name.</summary>
    public string? name => string.IsNullOrEmpty(selfName) ? playerInfo?.name : selfName;

    /// <summary>The other side, unless it is a boss.</summary>
    public VersusSideVO? OpposingParty => rival ?? robotBoss ?? rivalGuild ?? rivalCastle ?? rivalCastleNpc ?? rivalCastleGarrisons;

    /// <summary>The first line that holds decides.</summary>
    public BattleKind Kind => this switch
    {
        { customCallback: not null } => BattleKind.Custom,
        { bosstower: not null, boss: not null } => BattleKind.TowerBoss,
        { bosstower: not null, robotBoss: not null } => BattleKind.TowerRobot,
        { bosstower: not null } => BattleKind.None,
        { gvgVSInfo: 1, buildingId: not -1 } => BattleKind.GuildWarBuilding,
        { isBattleground: true } => BattleKind.Battleground,
        { boss: not null, isZodiacSeal: true } => BattleKind.Zodiac,
        { boss: not null, isDragonNest: true } => BattleKind.DragonNest,
        { boss: not null, isWorldBoss: true } => BattleKind.WorldBoss,
        { boss: not null } => BattleKind.Boss,
        { robotBoss: not null } => BattleKind.Robot,
        { rivalGuild: not null } => BattleKind.GuildMember,
        { rivalCastle: not null } => BattleKind.CastleMarch,
        { rivalCastleNpc: not null } => BattleKind.CastleNpc,
        { rivalCastleGarrisons: not null } => BattleKind.CastleGarrison,
        { isSecretArea: true } => BattleKind.SecretArea,
        _ => BattleKind.Arena,
    };

    /// <summary>What the battle costs with a party of this cost, if it costs anything.</summary>
    public int ManaFor(int partyCost) => BattleCost.ManaFor(partyCost, costLimit);

    /// <summary>Drops what isn't a combo from all sides.</summary>
    public void FixData()
    {
        VersusSideVO?[] sides = [self, rival, robotBoss, rivalGuild, rivalCastle, rivalCastleNpc, rivalCastleGarrisons, .. newSelf ?? []];
        foreach (var side in sides)
            side?.FixData();
    }
}
