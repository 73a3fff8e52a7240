using System.Diagnostics;

namespace Tessaroon.Builder;

/// <summary>A mistake in the content, told in words for its author; with a cause, the message only names what failed.</summary>
public sealed class BuildError(string message, Exception? cause = null) : Exception(message, cause)
{
    /// <summary>One line for each thing that went wrong; an unforeseen one says where in our code.</summary>
    internal static IEnumerable<string> Lines(Exception error) => error switch
    {
        AggregateException several => several.InnerExceptions.SelectMany(Lines),
        BuildError { InnerException: { } cause } => Lines(cause).Select(line => $"{error.Message}: {line}"),
        BuildError => error.Message.Split('\n'),
        _ => [$"{error.GetBaseException().Message.ReplaceLineEndings(" ")} ({Places(error.GetBaseException())})"],
    };

    private static string Places(Exception error) => string.Join(" < ", new StackTrace(error, fNeedFileInfo: true).GetFrames()
        .Where(frame => frame.GetFileName() is not null)
        .Take(4)
        .Select(frame => $"{Path.GetFileName(frame.GetFileName())}:{frame.GetFileLineNumber()}")
        .Prepend(error.GetType().Name));
}
