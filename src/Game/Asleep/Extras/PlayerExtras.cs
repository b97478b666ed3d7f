namespace Game.Asleep.Extras;

/// <summary>What the classes of Player could do besides.</summary>
public static class PlayerExtras
{
    extension(LoginStatusVO status)
    {
        /// <summary>Turns year-month-day into month.day.</summary>
        public string getDateStr(string date) => date.Split('-') is [_, var month, var day, ..] ? $"{month}.{day}" : date;
    }

    extension(PlayerInfoProxy proxy)
    {
        /// <summary>Whether full mana pays for a party of this cost; else the player is told so.</summary>
        public bool PreUseBP(int num)
        {
            if (proxy.data is not { } player)
                return false;
            if (player.MaxBPFromQuestMode >= num)
                return true;
            ConfirmationExtension.Tell("deck.saveTip.exceed");
            return false;
        }

        public int GetCurRegion() => proxy.cur_region;
    }
}
