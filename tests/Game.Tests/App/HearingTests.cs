using System.Reflection;

namespace Game.Tests.App;

public sealed class HearingTests
{
    private readonly View view = new();
    private readonly TavernMediator tavern = new();

    public HearingTests() => view.RegisterMediator(tavern);

    [Theory]
    [InlineData("opened", null, null, "Open")]
    [InlineData("opened", "a body that nobody needs", null, "Open")]
    [InlineData("served", 3, null, "Serve 3")]
    [InlineData("served", "three", null, "")]
    [InlineData("served", null, null, "")]
    [InlineData("ordered", "beer", "warm", "Order beer warm")]
    [InlineData("ordered", null, null, "Order  ")]
    [InlineData("closed", null, null, "LockUp Close")]
    [InlineData("swept", null, null, "Sweep")]
    [InlineData("robbed", null, null, "")]
    public void AMethodHearsWhatItCanTake(string name, object? body, string? type, string heard)
    {
        view.NotifyObservers(new Notification(name, body, type));

        Assert.Equal(heard, string.Join(' ', tavern.Heard));
    }

    [Fact]
    public void ABodyThatNoMethodCanTakeIsAnError()
    {
        var errors = new List<string>();
        void Hear(LogLevel level, string message) => errors.Add(message);
        Log.Written += Hear;
        view.NotifyObservers(new Notification("served", "three"));
        view.NotifyObservers(new Notification("served"));
        Log.Written -= Hear;

        Assert.Equal(["TavernMediator can't take a String with \"served\""], errors);
    }

    [Fact]
    public void WhoHasLeftHearsNothing()
    {
        view.RemoveMediator("tavern");
        view.NotifyObservers(new Notification("opened"));

        Assert.Empty(tavern.Heard);
    }

    [Fact]
    public void ItsErrorsArriveAsTheyWereThrown() =>
        Assert.Throws<FormatException>(() => view.NotifyObservers(new Notification("counted", "many")));

    /// <summary>A wrong signature would fail only when the notification comes.</summary>
    [Fact]
    public void EveryHearingMethodOfTheGameTakesABodyAndATypeAtMost()
    {
        const BindingFlags Any =
            BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var wrong = from type in typeof(Mediator).Assembly.GetTypes()
                    from method in type.GetMethods(Any)
                    where method.IsDefined(typeof(HearsAttribute))
                    let parameters = method.GetParameters()
                    where method.IsStatic || method.ReturnType != typeof(void) || !type.IsAssignableTo(typeof(Mediator)) || parameters.Length > 2
                        || (parameters.Length == 2 && parameters[1].ParameterType != typeof(string))
                    select $"{type.Name}.{method.Name}";
        Assert.Empty(wrong);
    }

    private class HouseMediator() : Mediator("tavern")
    {
        public List<string> Heard { get; } = [];

        // As older mediators do. The derived class hears "swept" as well.
        public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), "swept"];

        [Hears("closed")]
        private void LockUp() => Heard.Add("LockUp");
    }

    private sealed class TavernMediator : HouseMediator
    {
        [Hears("opened")]
        private void Open() => Heard.Add("Open");

        [Hears("served")]
        private void Serve(int mugs) => Heard.Add($"Serve {mugs}");

        [Hears("ordered")]
        private void Order(string? drink, string? type) => Heard.Add($"Order {drink} {type}");

        [Hears("closed")]
        private void Close() => Heard.Add("Close");

        [Hears("swept")]
        private void Sweep() => Heard.Add("Sweep");

        [Hears("counted")]
        private void Count(string mugs) => int.Parse(mugs, System.Globalization.CultureInfo.InvariantCulture);
    }
}
