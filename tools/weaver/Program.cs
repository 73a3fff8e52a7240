using Tessaroon.Weaver;

if (args is not [var assembly, var exclusions, var references])
{
    Console.Error.WriteLine("Usage: Tessaroon.Weaver ASSEMBLY EXCLUSIONS LIST_OF_REFERENCES");
    return 2;
}

using var files = new References(File.ReadAllLines(references));
Console.WriteLine($"{AssemblyWeaver.Weave(assembly, new Exclusions(File.ReadAllLines(exclusions)), files)} patch slots");
return 0;
