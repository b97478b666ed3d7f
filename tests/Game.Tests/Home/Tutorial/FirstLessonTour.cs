using Tour.Home;

namespace Game.Tests.Home.Tutorial;

public class FirstLessonTour : TourTest<FirstLessonStops>;
