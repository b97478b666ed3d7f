namespace Tour.Ui;

public sealed class KitStops
{
    [Stop("kit")]
    private static void Kit(Visit visit) => visit.Show("Views/Gallery");
}
