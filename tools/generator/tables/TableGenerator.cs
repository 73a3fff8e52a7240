namespace Tessaroon.Generator;

/// <summary>Makes the row classes and the table list from the table schema.</summary>
public sealed class TableGenerator : IGenerator
{
    private const int LineLimit = 140;

    private const string Preamble = $"""
        // Generated from {TableSchema.SchemaPath} by "dotnet run --project tools/generator". Change the schema, not this file.
        #nullable enable

        namespace Tessaroon.Config;
        """;

    public string Folder => "config";

    public IEnumerable<(string Path, string Text)> Generate(string root)
    {
        var tables = TableSchema.ReadAll(root);
        return tables.Select(table => ($"{Folder}/{table.Family}/{table.ClassName}.g.cs", RowClass(table)))
            .Append(($"{Folder}/TableList.g.cs", TableList(tables)));
    }

    private static string TableList(TableSchema[] tables) => $$"""
        {{Preamble}}

        /// <summary>The names of all tables, each with the way to its table.</summary>
        internal static class TableList
        {
            public static readonly string[] Segmented =
                [{{string.Join(", ", tables.Where(table => table.Segmented).Select(table => $"\"{table.Name}\""))}}];

            public static readonly (string Name, Func<ITable> Find)[] InLoadOrder =
            [
        {{Lines(tables.Select(table => $"        (\"{table.Name}\", () => {table.ClassName}.Table),"))}}
            ];
        }

        """;

    private static string RowClass(TableSchema table)
    {
        var name = table.ClassName;
        var key = table.Columns[0].Type;
        var columns = table.Columns;
        return $$"""
            {{Preamble}}

            /// <summary>A row of the table {{table.Name}}, and through its static members the table itself.</summary>
            public sealed class {{name}} : ConfTable<{{name}}, {{key}}>, IKeyedRow<{{name}}, {{key}}>
            {
            {{Lines(columns.Select(Field))}}

                public {{name}}()
                {
                }

                public {{name}}(
            {{Wrapped(columns.Select(column => $"{column.Type} {column.Name}"))}})
                {
            {{Lines(columns.Select(column => $"        this.{column.Name} = {column.Name};"))}}
                }

                public static int ColumnCount => {{columns.Length}};

                public static {{key}} KeyOf({{name}} row) => row.sn;

                public static {{name}} Read(ReadStream rs) => new(
            {{Wrapped(columns.Select(column => $"rs.Read{ReaderOf(column.Type)}()"))}});
            }

            """;
    }

    private static string Field(ColumnSchema column)
    {
        var link = column switch
        {
            { Link: "text" } => "[TextKey] ",
            { IconSets: [_, ..] sets } => $"[Picture({string.Join(", ", sets.Select(set => $"\"{set}\""))})] ",
            { TargetColumn: { } target } => $"[RefersTo(typeof(Conf{column.TargetTable}), \"{target}\")] ",
            { TargetTable: { } target } => $"[RefersTo(typeof(Conf{target}))] ",
            _ => "",
        };
        var empty = column.Type == "string" ? " = \"\"" : "";
        if (column.Type.EndsWith(']')) empty = " = []";
        return $"    {link}public {column.Type} {column.Name}{empty};";
    }

    private static string ReaderOf(string type) => char.ToUpperInvariant(type[0]) + type[1..].Replace("[]", "Array");

    private static string Lines(IEnumerable<string> lines) => string.Join('\n', lines);

    private static string Wrapped(IEnumerable<string> arguments)
    {
        var lines = new List<string>();
        foreach (var argument in arguments)
        {
            if (lines.Count > 0 && $"{lines[^1]}, {argument});".Length <= LineLimit) lines[^1] += ", " + argument;
            else lines.Add("        " + argument);
        }

        return string.Join(",\n", lines);
    }
}
