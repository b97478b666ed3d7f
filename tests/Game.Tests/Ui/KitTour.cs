using Tour.Ui;

namespace Game.Tests.Ui;

public class KitTour : TourTest<KitStops>;
