namespace LocalServer.Login;

public static class MoveError
{
    public const int NoOffer = 10140;
    public const int Applied = 10944;
}
