namespace Tools.Testing;

/// <summary>
/// Hands out the classes in portions that get smaller towards the end: few processes to start, and none that works on
/// long after the others.
/// </summary>
internal sealed class TestQueue(IEnumerable<TestClass> classes, ClassTimes times, int workers)
{
    private const double LeastSeconds = 1;

    // Long ones first, or they would hold up the end.
    private readonly List<TestClass> waiting = [.. classes.OrderByDescending(times.Expect)];

    /// <summary>Classes of one program to run next; empty when all are taken.</summary>
    public IReadOnlyList<TestClass> TakeSome()
    {
        lock (waiting)
        {
            if (waiting.Count == 0)
                return [];
            double share = Math.Max(LeastSeconds, waiting.Sum(times.Expect) / workers / 2);
            var program = waiting[0].Program;
            var taken = new List<TestClass>();
            double sum = 0;
            foreach (var tests in waiting.Where(tests => tests.Program == program))
            {
                double expected = times.Expect(tests);
                if (taken.Count > 0 && sum + expected > share)
                    continue;
                taken.Add(tests);
                sum += expected;
            }

            waiting.RemoveAll(taken.Contains);
            return taken;
        }
    }

    /// <summary>Takes back what a broken process didn't come to.</summary>
    public void GiveBack(IReadOnlyList<TestClass> left)
    {
        lock (waiting)
            waiting.AddRange(left);
    }
}
