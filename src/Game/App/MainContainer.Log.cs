namespace Game.App;

// The developers' log on the screen.
public partial class MainContainer
{
    private const int MaxLogsNum = 20;

    public Label? DeviceLog;

    public static void AddLog(string log) => throw new NotImplementedException();
}
