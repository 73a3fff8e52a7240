namespace Tessaroon.Generator;

/// <summary>One message or record of the schema, with its members in the order of their tags. A record has id 0.</summary>
public sealed record Contract(string Name, int Id, bool IsRequest, List<Member> Members);
