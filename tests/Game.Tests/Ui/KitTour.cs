using Tour.Ui;

namespace Game.Tests.Ui;

public sealed class KitTour : TourTest<KitStops>;
