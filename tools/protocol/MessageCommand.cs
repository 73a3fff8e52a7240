using System.Text;
using Tessaroon.Protocol;

namespace Tessaroon.Tools;

/// <summary>Shows a message body as JSON, and makes a body from JSON.</summary>
public sealed class MessageCommand : ICommand
{
    private const string Error = "error: ";

    public string Name => "message";

    public string Usage => """
        message NAME HEX
            prints a body as one line of JSON, undeclared fields as hex under "?"; NAME is a class name or a message id
        message NAME JSON
            the way back: prints the body as hex
        message -
            answers lines of "NAME HEX" and "NAME JSON" from standard input, one line for each
        """;

    /// <summary>The one line that answers "NAME HEX" or "NAME JSON"; it begins with "error" when that cannot be read.</summary>
    public static string Answer(string line)
    {
        var words = line.Trim().Split((char[]?)null, 2, StringSplitOptions.TrimEntries);
        var name = words[0];
        var body = words.ElementAtOrDefault(1) ?? "";
        if (MessageFactory.New(name) is not { } contract) return $"{Error}There is no contract \"{name}\".";

        try
        {
            if (body.StartsWith('{')) return Convert.ToHexString(MessageCodec.Write(MessageJson.Read(name, body)));

            return Hex.Parse(body) is { } bytes
                ? MessageJson.Write(MessageCodec.Merge(contract, bytes))
                : $"{Error}The body is neither hex nor a JSON object.";
        }
        catch (MessageFormatException error)
        {
            return Error + error.Message;
        }
    }

    public int Run(string[] arguments)
    {
        if (arguments is []) return 2;

        Console.OutputEncoding = new UTF8Encoding(encoderShouldEmitUTF8Identifier: false);
        if (arguments is ["-"])
        {
            using var input = new StreamReader(Console.OpenStandardInput(), Encoding.UTF8);
            while (input.ReadLine() is { } line) Console.WriteLine(Answer(line));

            return 0;
        }

        var answer = Answer(string.Join(' ', arguments));
        Console.WriteLine(answer);
        return answer.StartsWith(Error, StringComparison.Ordinal) ? 1 : 0;
    }
}
