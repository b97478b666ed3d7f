using LocalServer.Time;

namespace Desktop;

internal static class Program
{
    private static int Main(string[] arguments)
    {
        CallingConsole.Join();
        // Before anything else, for even the options can't be read without some of them.
        string? complaint = SystemLibraries.Complain();
        if (!Options.TryRead(arguments, out var options, out string problem))
        {
            Console.Error.WriteLine(problem);
            Console.Error.WriteLine(Options.Usage);
            return 2;
        }

        if (options.IsHelpWanted)
        {
            Console.WriteLine(Options.Usage);
            return 0;
        }

        if (options.Moment == "?")
        {
            Console.WriteLine(string.Join(Environment.NewLine, Journey.Moments));
            return 0;
        }

        try
        {
            if (complaint != null)
                throw new StartException(complaint);
            using var program = new GameProgram(options);
            program.Run();
            return 0;
        }
        catch (StartException exception)
        {
            Console.Error.WriteLine(exception.Message);
            // Whoever starts the game from the desktop sees no terminal. Scripts, which limit the frames, have nobody to close a message.
            if (options.Frames == null && SystemLibraries.CanShowMessage)
                GameWindow.Tell(exception.Message);
            return 1;
        }
    }
}
