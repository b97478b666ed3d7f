namespace Game.Asleep.Screens;

/// <summary>
/// Replies of the newer boss tower. They stand in a class of their own because the older tower has records of the same
/// names.
/// </summary>
public static class NewBossTowerData
{
    public sealed class TowerMapVO : BaseVO
    {
        public int towerHP;
        public List<FloorsVO>? floors;
        public Floors2VO? currentFloor;
        public List<int>? towerKeys;
        public EnterVO? state;
    }

    /// <summary>The floors of one level.</summary>
    public sealed class FloorsVO
    {
        public int level;
        public List<Floors2VO>? floors;
    }

    public sealed class Floors2VO
    {
        public int floorId;
        public int bossId;
        public int floorType;
        public int locked;
        public int key;
        public List<QuestRewardNewVO>? keys;
        public List<QuestRewardNewVO>? rewards;

        public bool IsLocked => locked == 1;

        public bool IsChest => floorType == 2;
    }

    public sealed class EnterTowerVO : BaseVO
    {
        public int mapId;
        public int playerIndex;
        public HashSet<int>? landState;
        public List<string>? barrierState;
        public bool inProgress;
        public EnterVO? state;
    }

    public sealed class EnterVO
    {
        public int enduranceNum;
        public int enduranceNumMax;
        public int enduranceRecoverySpeed;
        public int enduranceRecoveryLeftTime;
        public int leftHP;
    }

    public sealed class FloorStateVO
    {
        public List<int>? landState;
        public List<string>? barrierState;
    }

    public sealed class InteractVO : BaseVO
    {
        public string? type;
        public List<QuestRewardNewVO>? rewards;
        public int playerIndex;
        public EnterVO? state;
        public FloorStateVO? indexState;
        public QuestionVO? question;
    }

    public sealed class QuestionVO
    {
        public string? text;
        public string? param;
        public string? ask;
        public List<string>? answers;
    }

    public sealed class ExitFloor : BaseVO
    {
        public RewardBaseVO? rewards;
        public object? unlock;
        public EnterVO? state;
    }

    public sealed class RewardsVO : BaseVO
    {
        public List<QuestRewardNewVO>? rewards;
    }

    public sealed class AnswerVO : BaseVO
    {
        public int status;

        public bool AnswerCorrect => status == 0;
    }

    public sealed class BattleVO : VersusVO
    {
        public BossTowerMapVersusVO? newBossTower;
    }

    public sealed class BattleInfoVO : PVEInfoVO
    {
        public BattleMapInfo? newTowerMapInfo;
    }

    public sealed class BattleMapInfo
    {
        public List<QuestRewardNewVO>? rewards;
        public EnterVO? state;
        public int playerIndex;
        public FloorStateVO? indexState;
    }
}
