namespace Game.Data;

/// <summary>
/// The game's static data as the server sends it: cards and their growth, costs, VIP tables, towers, guild war,
/// equipment and the versions of downloadable art. Read-only once installed, but for the indexes that are built on
/// first use. Maps are keyed by ids written as text.
/// </summary>
public sealed class GDSVO
{
    public Dictionary<string, SkillVO>? skill;
    public Dictionary<string, GDS_RareVO>? rare;
    public Dictionary<string, GDS_GrowVO>? grow;
    public Dictionary<string, SecretarySpeechVO>? SecretarySpeech;
    public Dictionary<string, GDS_CardVO>? card;
    public Dictionary<string, GDS_CardEvolveLevelVO>? evolveLevel;
    public Dictionary<string, GDS_SpecialEnhanceVO>? specialEnhance;
    public Dictionary<string, GDS_SpeedUp>? cardSpeedUp;

    /// <summary>Help topics by the text key of their group.</summary>
    public Dictionary<string, List<GDS_HelpItem>>? help;

    public List<GDS_CrestStyle>? CrestStyle;
    public List<GDS_CrestColor>? CrestColor;
    public List<GDS_CrestEmblem>? CrestEmblem;
    public Dictionary<string, ClassLevel>? classLevel;

    /// <summary>What each level of a talent costs and gives: talent id, then level.</summary>
    public Dictionary<string, Dictionary<string, TalentLevel>>? talentLevel;

    public List<string>? imgBoss;
    public List<string>? imgQuest;
    public List<OTAVersionVO>? ota;
    public Dictionary<string, object?>? userVoice;

    // In the VIP lists entry 0 belongs to VIP level 1. Raises and speed-ups are per 10,000.
    public List<int>? VIPCardEnhanceBonus;
    public List<List<string>>? VIPBenefitsConfig;

    /// <summary>Item id and count of the gift in the VIP tutorial.</summary>
    public List<int>? VIPFteItemInfo;

    public List<float>? VIPBPIncreasement;
    public List<float>? VIPAPIncreasement;
    public List<int>? VIPMoreDeck;
    public List<int>? VIPGuildBonus;

    /// <summary>In per cent.</summary>
    public int VIPGGPExtra;

    public List<int>? VIPMonthlyGift;
    public List<int>? VIPImproveRecovery;
    public List<int>? VIPBPImproveRecovery;
    public List<int>? VIPRaiseTotal;
    public List<int>? VIPDoubleGuildBossReward;
    public List<int>? VIPGVGClassCoin;
    public List<int>? VIPGVGDonation;

    public string? towerMapHelpInfo;

    /// <summary>Floors of the boss towers: tower id, then floor id.</summary>
    public Dictionary<string, Dictionary<string, GDS_Floor>>? towerFloorMap;

    public Dictionary<string, GDS_TowerEvent>? towerEvent;
    public int towerMapUnlockLimit;
    public List<LoadingBGConfig>? OTALoadingBGsConfig;

    public List<GDS_GvGBuildingType>? GvGBuildingType;
    public Dictionary<string, GDS_GvGBuildingUpgrade>? buildUpgrades;

    /// <summary>By name of the map's picture.</summary>
    public Dictionary<string, GvGBattleGroundBGImageConfig>? GvGBGConfig;

    public List<GDS_GvGLeague>? GvGLeague;

    /// <summary>By name of the building's picture.</summary>
    public Dictionary<string, GvGBuildingsImageConfig>? GvGBuildingsImgConfig;

    public int HelpPageNum;

    /// <summary>Page numbers joined by "_".</summary>
    public string? HelpPageIndexsStr;

    /// <summary><see cref="HelpPageIndexsStr"/> as ascending numbers, filled by the help pages.</summary>
    [NotOnWire] public List<int>? HelpPageIndexs;

    /// <summary>Ascending by score.</summary>
    public List<GDS_DeckRank>? DeckRank;

    /// <summary>The talents themselves; their levels are in <see cref="talentLevel"/>.</summary>
    public List<GDS_Talent>? TalentLevel;

    public Dictionary<string, GDS_FoilVO>? foil;

    /// <summary>Sound bank by sound name.</summary>
    public Dictionary<string, string>? SoundNames;

    public List<TournamentRequireTypeKeyItem>? gaRequire;

    /// <summary>Index of <see cref="gaRequire"/>, built on first use.</summary>
    [NotOnWire] public TournamentRequireTypeKeyVO? gaRequireTypeKeyDic;

    public string? gaHelpInfo;

    /// <summary><see cref="EquipmentLevelsInfo"/> grouped by equipment id, built on first use.</summary>
    [NotOnWire] public Dictionary<int, GDS_EquipmentLevelsInfo>? EquipmentLevels;

    public Dictionary<string, GDS_EquipmentGeneralInfo>? EquipmentGeneralInfo;

    /// <summary>Empty once <see cref="EquipmentLevels"/> holds the rows.</summary>
    public List<GDS_EquipmentLevelInfo>? EquipmentLevelsInfo;

    public List<GDS_EquipmentSetInfo>? EquipmentSetInfo;
    public GDS_MonthlyCard? monthCard;
    public GDS_EquipmentSacrify? equipSacrifyScale;
    public List<GDS_DailyReward>? newPlayerDaily;

    /// <summary>Levels that unlock features, such as "guild:10,arena:5".</summary>
    public string? unlockLv;

    public Dictionary<string, GDS_FuseStone>? fuseStone;

    /// <summary>The highest flag number that a player can choose.</summary>
    public int Flag;

    public Dictionary<string, GDS_Decompose>? cardDecomposition;

    /// <summary>Card ids by decompose level.</summary>
    public Dictionary<string, List<int>>? CardSacrificeCards;

    /// <summary>By decompose level.</summary>
    public Dictionary<string, GDS_Decompose_New>? CardSacrificeDrop;

    public Dictionary<string, GDS_Extraction>? extraction;
    public Dictionary<string, GDS_CardDelayUnlock>? cardDelayUnlockConfig;

    public Dictionary<string, NewbosstowerMapVO>? newTowerFloorMap;
    public Dictionary<string, Dictionary<string, NBT_FloorLevelVO>>? newTowerFloorLevel;
    public Dictionary<string, NBT_AnswerVO>? newTowerAnswers;
    public Dictionary<string, string>? newTowerQuestionStrings;

    /// <summary>All levels of a piece of equipment, or null when it has none.</summary>
    public GDS_EquipmentLevelsInfo? GetEquipmentLevelsInfo(int equipID)
    {
        if (EquipmentLevels == null)
            ReorganizeEquipmentLevelsInfo();

        return EquipmentLevels?.GetValueOrDefault(equipID);
    }

    /// <summary>The level that unlocks a feature, -1 when none is set.</summary>
    public int ParseFuncUnlockLv(string func)
    {
        string[] parts = unlockLv?.Split(':', ',') ?? [];
        for (int i = 0; i + 1 < parts.Length; i += 2)
        {
            if (parts[i] != func)
                continue;

            if (Utils.NumberOf(parts[i + 1]) is { } level)
                return level;

            Log.Error($"Error: ParseFuncUnlockLv {func}");
            return 0;
        }

        return -1;
    }

    private void ReorganizeEquipmentLevelsInfo()
    {
        if (EquipmentLevelsInfo == null)
            return;

        var levels = new Dictionary<int, GDS_EquipmentLevelsInfo>();
        foreach (var row in EquipmentLevelsInfo)
        {
            if (!levels.TryGetValue(row.id, out var equipment))
                levels[row.id] = equipment = new GDS_EquipmentLevelsInfo { id = row.id };

            equipment.levelInfo[row.level - 1] = row;
        }

        EquipmentLevels = levels;
        EquipmentLevelsInfo = null;
    }
}
