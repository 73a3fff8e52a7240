namespace Tessaroon.Client;

/// <summary>The methods of a web request.</summary>
public static class HttpMethods
{
    public const string Get = "GET";
    public const string Post = "POST";
    public const string Put = "PUT";
    public const string Delete = "DELETE";
}
