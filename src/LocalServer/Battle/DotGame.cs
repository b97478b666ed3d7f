namespace LocalServer.Battle;

/// <summary>The tapping game of a boss battle: each card skill offers one dot, and each dot that is hit earns an item.</summary>
public sealed class DotGame
{
    /// <summary>The battle whose score may still be sent; 0 for none.</summary>
    public int BossId { get; set; }

    public int Item { get; set; }

    public int Dots { get; set; }

    public bool WasExplained { get; set; }

    /// <summary>The player has read what the skills in a battle are.</summary>
    public bool KnowsSkills { get; set; }

    [StartsWith(StartingState.Rich)]
    public static void LearnSkills(Player player) => player.Section<DotGame>().KnowsSkills = true;

    /// <summary>
    /// Explains the skills before the first battle of a player whom no lesson accompanies any more. The client shows one explanation a
    /// battle, so where the tapping game has one, the skills wait for the next.
    /// </summary>
    public static void ExplainSkills(Player player, JsonObject reply)
    {
        if ((bool?)reply["showTip"] == true)
            return;
        var game = player.Section<DotGame>();
        reply["showSkillDesc"] = !game.KnowsSkills;
        game.KnowsSkills = true;
    }

    /// <summary>Lets the game run during this battle, if the boss has a <see cref="Boss.ScoreItem"/> and there is a dot to hit.</summary>
    public static void Offer(Player player, Boss boss, Outcome outcome, JsonObject reply)
    {
        if (boss.ScoreItem == 0 || outcome.CardSkills == 0)
            return;

        var game = player.Section<DotGame>();
        reply["showClick"] = true;
        reply["showTip"] = !game.WasExplained;
        (game.BossId, game.Item, game.Dots, game.WasExplained) = (boss.Id, boss.ScoreItem, outcome.CardSkills, true);
    }

    [Action("PVEService.submitPoints")]
    public static void Submit(Request request, JsonObject reply)
    {
        var game = request.Player.Section<DotGame>();
        Refusal.Unless(request.Int("battleId", least: 1) == game.BossId, ErrorCode.NothingToClaim);
        int hits = request.Int("count", most: game.Dots);

        game.BossId = 0;
        if (hits > 0)
            request.Player.Give(Goods.Item(game.Item, hits));
        reply["scoreItemId"] = game.Item;
        reply["scoreItemCount"] = hits;
        reply["skillTotalCount"] = game.Dots;
    }
}
