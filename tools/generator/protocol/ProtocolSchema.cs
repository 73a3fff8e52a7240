using System.Globalization;
using System.Text.RegularExpressions;

namespace Tessaroon.Generator;

/// <summary>Reads the small part of proto2 that the schema uses, one declaration a line, and refuses what the codec cannot carry.</summary>
public static partial class ProtocolSchema
{
    /// <exception cref="FormatException">The schema is faulty; the text names the line or the contract.</exception>
    public static List<Contract> Parse(IEnumerable<string> lines)
    {
        List<Contract> contracts = [];
        Contract? open = null;
        foreach (var (index, line) in lines.Select(line => line.Trim()).Index())
        {
            if (open is null && Head().Match(line) is { Success: true, Groups: var head })
            {
                open = new Contract(head["name"].Value, head["id"].Success ? Number(head["id"]) : 0, head["side"].Value == "CS", []);
            }
            else if (open is not null && Row().Match(line) is { Success: true, Groups: var row })
            {
                var presence = Enum.Parse<Presence>(row["presence"].Value, ignoreCase: true);
                open.Members.Add(new Member(Number(row["tag"]), row["name"].Value, row["type"].Value, presence));
            }
            else if (open is not null && line == "}")
            {
                open.Members.Sort((first, second) => first.Tag.CompareTo(second.Tag));
                contracts.Add(open);
                open = null;
            }
            else if (!Ignored().IsMatch(line))
            {
                throw new FormatException($"Line {index + 1} of the protocol schema is not understood: {line}");
            }
        }

        if (open is not null) throw new FormatException($"{open.Name} is never closed.");

        Check(contracts);
        return contracts;
    }

    private static void Check(List<Contract> contracts)
    {
        RefuseDoubles(contracts.Select(contract => $"The name {contract.Name}"));
        RefuseDoubles(contracts.Where(contract => contract.Id != 0).Select(contract => $"The id {contract.Id}"));
        var byName = contracts.ToDictionary(contract => contract.Name);
        foreach (var contract in contracts)
        {
            RefuseDoubles(contract.Members.Select(member => $"The tag {member.Tag} of {contract.Name}"));
            RefuseDoubles(contract.Members.Select(member => $"The member {contract.Name}.{member.Name}"));
            CheckNesting(contract, [contract.Name], byName);
        }
    }

    private static void RefuseDoubles(IEnumerable<string> things)
    {
        if (things.CountBy(thing => thing).FirstOrDefault(count => count.Value > 1).Key is { } doubled)
        {
            throw new FormatException($"{doubled} occurs twice.");
        }
    }

    // A contract that contained itself would let a body nest deep enough to overflow the reader's stack.
    private static void CheckNesting(Contract contract, string[] path, Dictionary<string, Contract> byName)
    {
        foreach (var member in contract.Members.Where(member => member.IsRecord))
        {
            if (path.Contains(member.Type)) throw new FormatException($"{member.Type} contains itself.");

            var record = byName.GetValueOrDefault(member.Type)
                ?? throw new FormatException($"{contract.Name}.{member.Name} has the unknown type {member.Type}.");
            CheckNesting(record, [.. path, record.Name], byName);
        }
    }

    private static int Number(Group digits) => int.Parse(digits.Value, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"^message (?<name>[A-Za-z0-9]+) \{( // id (?<id>[1-9][0-9]{0,8}) (?<side>CS|SC))?$")]
    private static partial Regex Head();

    [GeneratedRegex(@"^(?<presence>required|optional|repeated) (\.msg\.)?(?<type>\w+) (?<name>\w+) = (?<tag>[1-9][0-9]{0,7});( //.*)?$")]
    private static partial Regex Row();

    [GeneratedRegex("""^(|//.*|syntax = "proto2";|package msg;)$""")]
    private static partial Regex Ignored();
}
