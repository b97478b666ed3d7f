namespace LocalServer.Cards;

public enum Clan
{
    Valmoor = 1,
    Zidar = 2,
    Demon = 3,
}
