using System.Xml;
using System.Xml.Linq;

namespace Game.Asleep.Logging;

/// <summary>Writes to numbered files of the data folder and goes on with the next number when one is full.</summary>
public sealed class FileLogger : Logger
{
    private int _fileIndex = -1;

    private FileLoggerConfigure Configure => LoggerConfigure as FileLoggerConfigure
        ?? throw new InvalidOperationException("File Logger Configure must be a object of FileLoggerConfigure");

    protected override void Out(string line)
    {
        Directory.CreateDirectory(DataFolder.Path);
        File.AppendAllText(ChooseFile(), line + "\n");
    }

    private string ChooseFile()
    {
        int number = _fileIndex < 0 ? ReadIndex() : _fileIndex;
        while (new FileInfo(PathOf(number)) is { Exists: true } file && file.Length > Configure.CacheSize)
        {
            if (Configure.DeleteCacheLogFile)
                File.Delete(PathOf(number - 1));
            number++;
        }

        if (number != _fileIndex)
            SafeFile.WriteText(Configure.IndexFileName, $"""<?xml version="1.0" encoding="utf-8"?><int>{number}</int>""");
        _fileIndex = number;
        return PathOf(number);
    }

    private string PathOf(int number) => DataFolder.PathOf($"{Configure.FilePrefix}{number}.log");

    private int ReadIndex()
    {
        try
        {
            return SafeFile.ReadText(Configure.IndexFileName) is { } text ? (int)XDocument.Parse(text).Root! : 0;
        }
        catch (Exception e) when (e is XmlException or FormatException)
        {
            // Full files are passed over in any case.
            return 0;
        }
    }
}
