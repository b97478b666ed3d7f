using System.Collections.Concurrent;

namespace Game.Asleep.Helpers;

/// <summary>A few threads that work off a queue. They don't keep the program from ending.</summary>
public sealed class ZThreadPool
{
    private const int StackSize = 256 * 1024;

    private readonly BlockingCollection<AsyncTask> _queue = [];

    public ZThreadPool(int maxThreads)
    {
        for (int i = 0; i < maxThreads; i++)
            new Thread(Work, StackSize) { Name = "threadpool", IsBackground = true }.Start();
    }

    public AsyncTask Queue(Action<object?> action, object? state = null)
    {
        var task = new AsyncTask(action, state);
        _queue.Add(task);
        return task;
    }

    /// <summary>Works off what still waits, on the calling thread.</summary>
    public void Wait()
    {
        while (_queue.TryTake(out var task))
            task.Run();
    }

    private void Work()
    {
        foreach (var task in _queue.GetConsumingEnumerable())
            task.Run();
    }

    /// <summary>One piece of work; its owner looks now and then whether it is done.</summary>
    public sealed class AsyncTask(Action<object?> action, object? state)
    {
        private volatile bool isDone;

        public bool done => isDone;

        /// <summary>Why it failed, once it is done.</summary>
        public Exception? exception { get; private set; }

        internal void Run()
        {
            try
            {
                action(state);
            }
            catch (Exception e)
            {
                exception = e;
            }

            isDone = true;
        }
    }
}
