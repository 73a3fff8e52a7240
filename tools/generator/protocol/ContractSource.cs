namespace Tessaroon.Generator;

/// <summary>The template of a contract's class: the accessors of each member, and the code that reads and writes them.</summary>
internal static class ContractSource
{
    public static string Of(Contract contract) => $$"""
        {{(contract.Members.Count > 0 ? "using Tessaroon.Protocol;\n" : "")}}using Utils;

        namespace msg;

        /// <summary>{{Summary(contract)}}</summary>
        public sealed partial class {{contract.Name}} : msg_base
        {
        {{string.Join("\n\n", Blocks(contract))}}
        }

        """;

    private static string Summary(Contract contract) => contract switch
    {
        { Id: 0 } => "A record: it travels only inside other contracts.",
        { IsRequest: true } => $"Message {contract.Id}, from the client to the server.",
        _ => $"Message {contract.Id}, from the server to the client.",
    };

    private static IEnumerable<string> Blocks(Contract contract)
    {
        foreach (var member in contract.Members)
        {
            if (member.Presence == Presence.Repeated) yield return List(member);
            else yield return member.HasPresenceFlag ? Flagged(member) : Plain(member);
        }

        if (contract.Id != 0) yield return $"    public override int _msgid() => MsgDef.{contract.Name};";

        if (contract.Members.Count > 0) yield return Codec(contract.Members);
    }

    private static string Plain(Member member)
    {
        var type = member.CSharpType + (member.IsValueType ? "" : "?");
        return $$"""
                [Tag({{member.Tag}})] public {{type}} {{member.Name}} { get; set; }
            {{Twins(member, type, type)}}
            """;
    }

    private static string Flagged(Member member)
    {
        var name = member.Name;
        var slot = Slot(member);
        var type = member.CSharpType;
        var empty = member.IsValueType ? $"default({type})" : "\"\"";
        var allowNull = member.IsValueType ? "" : ", System.Diagnostics.CodeAnalysis.AllowNull";
        return $$"""
                private {{type}}? {{slot}};
                [Tag({{member.Tag}}){{allowNull}}] public {{type}} {{name}} { get => {{slot}} ?? {{empty}}; set => {{slot}} = value; }
            {{Twins(member, type, member.IsValueType ? type : type + "?")}}
                public bool {{name}}Specified { get => {{slot}} is not null; set => {{slot}} = value ? {{name}} : null; }
                public bool ShouldSerialize{{name}}() => {{name}}Specified;
                public void Reset{{name}}() => {{slot}} = null;
            """;
    }

    // Most lists of a received message stay empty and many are never looked at, so a list is made when it is first asked for.
    private static string List(Member member)
    {
        var slot = Slot(member);
        var type = $"List<{member.CSharpType}>";
        return $$"""
                private {{type}}? {{slot}};
                [Tag({{member.Tag}})] public {{type}} {{member.Name}} { get => {{slot}} ??= []; set => {{slot}} = value; }
            """;
    }

    private static string Twins(Member member, string readType, string writeType)
    {
        var capitalised = char.ToUpperInvariant(member.Name[0]) + member.Name[1..];
        return $"""
                public {readType} get{capitalised}() => {member.Name};
                public void set{capitalised}({writeType} value) => this.{member.Name} = value;
            """;
    }

    private static string Codec(List<Member> members) => $$"""
            internal override void ReadFields(ref WireReader reader)
            {
                while (reader.NextField())
                {
                    switch (reader.Tag)
                    {
        {{string.Join('\n', members.Select(member => $"                case {member.Tag}: {Read(member)} break;"))}}
                        default: reader.KeepUndeclared(this); break;
                    }
                }
            }

            internal override void WriteMembers(WireWriter writer)
            {
        {{string.Join('\n', members.Select(member => $"        {Write(member)}"))}}
            }
        """;

    private static string Read(Member member) => (member.Presence, member.IsRecord) switch
    {
        (Presence.Repeated, true) => $"({Slot(member)} ??= []).Add(reader.ReadRecord(new {member.Type}()));",
        (Presence.Repeated, false) => $"({Slot(member)} ??= []).Add(reader.{member.ReadMethod}());",
        (_, true) => $"reader.ReadRecord({member.Name} ??= new());",
        (_, false) => $"{Slot(member)} = reader.{member.ReadMethod}();",
    };

    private static string Write(Member member)
    {
        var tag = member.Tag;
        var slot = Slot(member);
        return member switch
        {
            { Presence: Presence.Repeated } => $"if ({slot} is not null) foreach (var each in {slot}) writer.Write({tag}, each);",
            { HasPresenceFlag: true, IsValueType: true } => $"if ({slot}.HasValue) writer.Write({tag}, {slot}.GetValueOrDefault());",
            _ => $"writer.Write({tag}, {slot});",
        };
    }

    private static string Slot(Member member) =>
        member.HasPresenceFlag || member.Presence == Presence.Repeated ? member.Name + "Slot" : member.Name;
}
