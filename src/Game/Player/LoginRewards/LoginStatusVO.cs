namespace Game.Player.LoginRewards;

/// <summary>How often the player has logged in, and what that gives.</summary>
public sealed class LoginStatusVO : BaseVO
{
    /// <summary>What the player gets now.</summary>
    public List<LoginRewardVO>? rewards;

    [NotOnWire] public int fix_gold;

    [NotOnWire] public LoginRewardVO? fix_reward;

    public _status? status;
    public List<_gds>? gds;

    /// <summary>Finds the rewards that the player gets now in the list of all periods.</summary>
    public override void mergeSelfData()
    {
        foreach (var reward in rewards ?? [])
        {
            reward.fixData();

            if (reward.isGold)
                fix_gold = reward.count;
            else
                MarkAsGot(reward);
        }
    }

    private void MarkAsGot(LoginRewardVO reward)
    {
        foreach (var listed in (gds ?? []).SelectMany(period => period.rewards ?? []))
        {
            listed.fixData();
            listed.getted = listed.isEqual(reward);

            if (listed.getted)
                fix_reward = listed;
        }
    }

    public sealed class _status
    {
        public int times;

        /// <summary>The time of the last login.</summary>
        public long llt;
    }

    /// <summary>A period with rewards of its own.</summary>
    public sealed class _gds
    {
        public string? start;
        public string? end;
        public List<LoginRewardVO>? rewards;
        public DeckItemVO? targetCard;
        public int needTimes;
    }
}
