namespace Game.Login;

public class QuestionVO
{
}
