namespace Game.Cards;

public static class ClanType
{
    public const int VALMOOR = 1;
    public const int ZIDAR = 2;
    public const int DEMON = 3;
}
