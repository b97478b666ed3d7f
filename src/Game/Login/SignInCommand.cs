namespace Game.Login;

[CommandFor(4, ApplicationFacade.SIGN_IN)]
public sealed class SignInCommand : SimpleCommand
{
    public override void Execute(INotification notification) => ProxyManager.GetProxy<ApplicationProxy>()?.signIn();
}
