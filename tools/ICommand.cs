namespace Tessaroon.Tools;

/// <summary>One command of the tools program; every implementation in this project is found by itself.</summary>
public interface ICommand
{
    string Name { get; }

    /// <summary>The lines that <c>--help</c> and a wrong call show: each way to call the command, then, indented, what it does.</summary>
    string Usage { get; }

    /// <summary>Takes the arguments after the command's name and returns the exit code: 0 done, 1 failed, 2 called wrongly.</summary>
    int Run(string[] arguments);
}
