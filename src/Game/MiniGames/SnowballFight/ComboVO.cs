namespace Game.MiniGames.SnowballFight;

public sealed class ComboVO
{
    public string? type;
    public string? form;
    public string? range;
    public int damage;
}
