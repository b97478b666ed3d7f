namespace Tools.Bench;

/// <summary>A sign-in and the data of the home screen, on the server's side.</summary>
internal sealed class ServerSignIn : Figure
{
    private const int Runs = 40;

    public override string Name => "server_sign_in";

    public override double? Most => 100;

    public override double Measure()
    {
        using var visit = new ServerVisit();
        return Samples.MedianOf(Runs, () =>
        {
            visit.SignIn();
            visit.Post("UserService.loadInfo", "&checkList=1&firstLoad=1");
        });
    }
}
