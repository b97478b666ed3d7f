namespace Game.Quests.SecretAreas;

public sealed class SecretAreaEntranceVO : BaseVO
{
    public int ticket_id;

    /// <summary>The tickets that a new run costs.</summary>
    public int reset_need_ticket;

    public int have_ticket;

    // Battles lost in this run, and how many may be.
    public int lose_times;
    public int can_lose;

    // Runs begun, and how many may be.
    public int attend_times;
    public int can_attend;

    /// <summary>Items that may be found; 0 leaves a place empty.</summary>
    public List<int>? show_drops;

    /// <summary>Above 0 when entering begins a new run.</summary>
    public int is_reward;
}
