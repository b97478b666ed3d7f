namespace Game.Home;

public class SecretarySpeechVO
{
}
