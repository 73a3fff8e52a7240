/*
 * Carries the outcome of an operation; ErrorText is null on success, and nothing can change after
 * construction.
 */
namespace Tessaroon.Client;

/// <summary>A success, or an error with its text.</summary>
public sealed class Result
{
    public Result() { }

    public Result(string errorText) => (IsError, ErrorText) = (true, errorText);

    /// <summary>
    /// One shared object, but other successes can exist, so test IsSuccess, not identity.
    /// </summary>
    public static Result Success { get; } = new();

    public bool IsError { get; }
    public bool IsSuccess => !IsError;
    public string? ErrorText { get; }

    public static Result Error(string text) => new(text);

    public override string? ToString() => IsError ? ErrorText : "true";
}
