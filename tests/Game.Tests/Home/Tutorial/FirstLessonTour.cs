using Tour.Home;

namespace Game.Tests.Home.Tutorial;

public sealed class FirstLessonTour : TourTest<FirstLessonStops>;
