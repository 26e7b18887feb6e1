public enum UseType { NETGENERATOR, OTHER }
